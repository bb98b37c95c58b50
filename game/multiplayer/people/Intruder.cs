using static CentralVariables;
using static InLevel;

/// <summary>Catches a thief who runs into the bot, whether she saw him or not.
/// Early in a match, when she only wants to give him a fright, running into her just alerts her.</summary>
public class Intruder : Component
{
    protected override void Collided(Collision collision)
    {
        // In a match between two people, `Neighbor` catches the thief instead. A thief whom the bot already holds can't be caught again,
        // because that would cut the film of the catch short.
        if (
            !isLocalMultiplayer
            || collision.Other.Tag != Constant.TAG.ENEMY
            || HUD.Instance!.IsPending(nameof(HUD.showLevelFailPopupMultiplayer))
        )
            return;
        var she = Hub.neighbourController as NeighbourControllerMultiplayer;
        if (she is { Rages: true })
            return;
        if (she is { MeansIt: false })
            she.alert.Alert(Object);
        else
            Hub.neighbourController.onLevelFailed(isPlayerCaughtByTeacher: true);
    }
}
