/// <summary>Holds a camera's settings for a film, but has no visible effect.</summary>
public class CinematicCameraBehaviour : Component
{
    public Camera? ownConfigurations;
}
