using static CentralVariables;
using static InLevel;

/// <summary>A thief who runs into the bot is caught, whether she saw him or not. As long as she only startles him, she finds him that way.</summary>
public class Intruder : Component
{
    protected override void Collided(Collision collision)
    {
        // Against a person, her own reach decides. Whom she holds already he can't run into once more: that would cut her film short.
        if (
            !isLocalMultiplayer
            || collision.Other.Tag != Constant.TAG.ENEMY
            || HUD.Instance!.IsPending(nameof(HUD.showLevelFailPopupMultiplayer))
        )
            return;
        if (Hub.neighbourController is NeighbourControllerMultiplayer { MeansIt: false } she)
            she.alert.Alert(Object);
        else
            Hub.neighbourController.onLevelFailed(isPlayerCaughtByTeacher: true);
    }
}
