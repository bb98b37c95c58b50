/// <summary>What has happened to the player. Most of these states end the level.</summary>
public enum PlayerState
{
    NORMAL,
    CROUCH,
    LOW_ENERGY,
    ELECTRIC_SHOCK,
    FALLEN,

    /// For items that don't change the player's state.
    NONE,

    LIZZARDBITTEN,
    EXPLOSION,
    BEES_BITTEN,
    ELECTRICBOMBEXPLODE,
    PIRANAFISHBITTEN,
    ANTBITTEN,
    LEVELFAIL,
}
