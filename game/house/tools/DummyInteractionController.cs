public class DummyInteractionController : Component;
