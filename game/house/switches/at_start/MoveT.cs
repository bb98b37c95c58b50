public class MoveT : Component;
