public class VandalizeAnimationChange : Component;
