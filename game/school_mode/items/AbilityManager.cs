/*
 * Turns a power-up's type into the trigger name that Teacher.UndergoAbility receives, once
 * PowerupTrigger has seen a thrown power-up hit her; a type without an entry in the table only
 * logs a warning.
 */
using static badStundent.InSchool;

namespace badStundent;

/// <summary>Starts the scene in which a power-up hits the teacher.</summary>
public static class AbilityManager
{
    static readonly Dictionary<AbilityType, string> triggers = new()
    {
        [AbilityType.Balloon] = "BalloonAbility",
        [AbilityType.Cake] = "CakeAbility",
        [AbilityType.FireBurger] = "BurgerAbility",
        [AbilityType.Iron] = "IronAbility",
    };

    public static void ActivateAbility(AbilityType kind)
    {
        if (triggers.TryGetValue(kind, out var trigger))
            Teacher.UndergoAbility(trigger);
        else
            Log.Warn("Unknown ability type.");
    }
}
