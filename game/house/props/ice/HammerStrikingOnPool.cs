/// <summary>Plays the sound of each blow on the ice, and shakes the camera.</summary>
public class HammerStrikingOnPool : Component
{
    public AudioClip? audioToPlay;
    public SceneObject? cameraToShake;

    public void ShakeCamera()
    {
        if (cameraToShake.Exists())
            Tween.ShakePosition(cameraToShake, new(0.2f), new() { Time = 0.2f });
        SoundManager.instance?.PlaySingle(audioToPlay, 1);
    }
}
