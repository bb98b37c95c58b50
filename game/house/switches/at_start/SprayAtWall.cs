public class SprayAtWall : Component;
