using static CentralVariables;

/// <summary>A thief who runs into the bot is caught, whether she saw him or not.</summary>
public class Intruder : Component
{
    /// <summary>The child as whom he plays, on his opponent's machine too.</summary>
    public int character;

    protected override void Collided(Collision collision)
    {
        // Against a person, her own reach decides.
        if (isLocalMultiplayer && collision.Other.Tag == Constant.TAG.ENEMY)
            HUD.Instance!.LevelFailed(1, LevelFailCase.PrankFailed);
    }
}
