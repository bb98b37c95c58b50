public class TicketStorePopup : Component;
