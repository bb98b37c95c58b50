/// <summary>Keeps a camera's own settings for a film. It changes nothing that can be seen.</summary>
public class CinematicCameraBehaviour : Component
{
    public Camera? ownConfigurations;
}
