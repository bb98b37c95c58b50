using static CentralVariables;

/// <summary>A thief who runs into the bot is caught, whether she saw him or not.</summary>
public class Intruder : Component
{
    /// <summary>The child as whom he plays, on his opponent's machine too.</summary>
    public int character;

    protected override void Collided(Collision collision)
    {
        // Against a person, her own reach decides. Whom she holds already he can't run into once more: that would cut her film short.
        if (
            isLocalMultiplayer
            && collision.Other.Tag == Constant.TAG.ENEMY
            && !HUD.Instance!.IsPending(nameof(HUD.showLevelFailPopupMultiplayer))
        )
            InLevel.Hub.neighbourController.onLevelFailed(isPlayerCaughtByTeacher: true);
    }
}
