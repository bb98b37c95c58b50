public class CinematicCameraBehaviour : Component
{
    public Camera? ownConfigurations;
}
