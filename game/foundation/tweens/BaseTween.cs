public class BaseTween : Component;
