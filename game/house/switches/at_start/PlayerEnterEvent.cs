public class PlayerEnterEvent : Component;
