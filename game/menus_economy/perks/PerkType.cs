/// <summary>What a perk gives. The members' names are part of saved keys.</summary>
public enum PerkType
{
    ENERGY_CAN,
    STAR,
    UNLIMITEDENERGY,
    LIMITEDTEASERTIME,
}
