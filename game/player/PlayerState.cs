/// <summary>What is the matter with the player. Most of it ends the level.</summary>
public enum PlayerState
{
    NORMAL,
    CROUCH,
    LOW_ENERGY,
    ELECTRIC_SHOCK,
    FALLEN,

    /// For records of items: changes nothing.
    NONE,

    LIZZARDBITTEN,
    EXPLOSION,
    BEES_BITTEN,
    ELECTRICBOMBEXPLODE,
    PIRANAFISHBITTEN,
    ANTBITTEN,
    LEVELFAIL,
}
