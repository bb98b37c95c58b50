/// <summary>Keeps a camera's own settings for a film; nothing of it is seen.</summary>
public class CinematicCameraBehaviour : Component
{
    public Camera? ownConfigurations;
}
