type QuestionDetail = { question: string; answer: string; subTitle: string };

type Chat = { _isFromRegistration?: boolean } | undefined;

export type AccountRoutes = {
  MyTickets: undefined;
  TicketDetail: undefined;
  TicketFilter: undefined;
  Profile: undefined;
  PhotoProfile: undefined;
  DeleteAccountScreen: undefined;
  Feedback: undefined;
  Questions: undefined;
  QuestionDetailScreen: QuestionDetail;
};

export type AccountGuestRoutes = {
  FeedbackGuest: undefined;
  QuestionsGuest: undefined;
  QuestionDetailScreenGuest: QuestionDetail;
  ChatBox: Chat;
};

export type AccountTabs = {
  Chat: Chat;
};
