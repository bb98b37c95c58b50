using static CentralVariables;
using static InLevel;

/// <summary>Catches a thief who runs into the bot, whether she saw him or not.
/// While she only wants to give him a fright, running into her just alerts her.</summary>
public class Intruder : Component
{
    protected override void Collided(Collision collision)
    {
        // Against a person, her own reach decides. A thief whom she already holds can't be caught again: that would cut her film short.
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
