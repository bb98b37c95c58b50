/// <summary>The teacher's sight in a match against the computer: a clear line to the player's eye starts the sounds of the chase.</summary>
public class BotAlertComponent : AlertComponent
{
    public SceneObject? LineOfSight,
        rayCastOrigion;

    public void IsPlayerDetect()
    {
        if (!rayCastOrigion.Exists() || Camera.Main is not { } eye || target is not { } player)
            return;
        if (
            Physics.Ray(rayCastOrigion.Position, eye.Position - rayCastOrigion.Position, 15) is not { } hit
            || hit.Object.Tag != Constant.TAG.PLAYER
        )
            return;
        detectionSound.Active = true;
        Later(nameof(PlayChaseSound), 0.7f);
        Alert(player);
    }
}
