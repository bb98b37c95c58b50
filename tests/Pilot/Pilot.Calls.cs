using Content;
using Content.Items;
using Gloomhall_5;

namespace Tests;

/// What he can do, from wherever he is, to call her away from her day.
public sealed partial class Pilot
{
    /// How far she hears a gong or a doorbell, in metres.
    const float HearsWithin = 16;

    Random Dice => new(seed + Time.Step);

    /// <summary>Touches something that brings her, if there is anything in the house that she would hear now.</summary>
    public Pilot MakesANoise() =>
        TouchesOneOf(thing => IsHeard(thing) && thing.Object.InChildren<EnemyObserveableItemBySound>(false) != null);

    /// <summary>Touches any plaything near her.</summary>
    public Pilot PlaysWithSomething() => TouchesOneOf(IsHeard);

    /// <summary>Touches the plaything with this name, wherever she is.</summary>
    public Pilot Touches(string name) => TouchesOneOf(thing => thing.Name == name);

    Pilot TouchesOneOf(Func<Plaything, bool> isIt) =>
        GoesOff(() =>
        {
            var things = World
                .FindAll<Plaything>()
                .FindAll(thing => thing.isInteractable && House.Spots.Contains(SpotOf(thing)) && isIt(thing));
            if (things.Count == 0)
                return;
            var thing = things[Dice.Next(things.Count)];
            this.Stands(AtHome.Before(SpotOf(thing), 1.3f)).Uses(thing.Object);
        });

    bool IsHeard(Plaything thing) => Vector3.Distance(thing.Position, Her.Position) < HearsWithin;

    static string SpotOf(Plaything thing) => $"{thing.Object.Parent?.Name}/{thing.Name}".ToLowerInvariant();

    /// <summary>Throws something that hurts her from three metres away.</summary>
    public Pilot ThrowsSomethingAtHer() => GoesOff(() => InFrontOfHer(3).Has(ForHer.Thrown).ThrowsAt(Her.Object));

    /// <summary>Drops something that she can't resist where she can see or hear it.</summary>
    public Pilot LaysALure() => GoesOff(() => InFrontOfHer(4).Has([ItemName.SWEETBOX, ItemName.BURGLAR_ALARM, ItemName.BEAR_TRAP]).Drops());

    /// <summary>Uses a booster that keeps her busy where she is.</summary>
    public Pilot CastsASpell() =>
        GoesOff(() =>
        {
            TeacherBooster[] spells = [new LaughingGasBooster(), new SneezingGasBooster(), new DancingGasBooster(), new IceBucketBooster()];
            Hub.Object.Add(spells[Dice.Next(spells.Length)]).EnableBooster();
            Comes(() => Hub.wayPointMovement.HasScreen, within: 3);
            Comes(() => !Hub.wayPointMovement.HasScreen, within: 20);
        });

    /// <summary>Does something elsewhere, if he is free to, and is back at once.</summary>
    Pilot GoesOff(Action does)
    {
        if (GameManager.Instance == null || !Input.IsCaptured || IsOver || HideSystem.instance is { isHidden: true })
            return this;
        var (place, looks) = (Hub.player!.Position, Eye.Object.Forward);
        Attempts(does);
        GameManager.Instance?.playerController?.PutAt(place, looks);
        return this;
    }

    Pilot InFrontOfHer(float metres) =>
        Navigation.Nearest(Her.Position + Her.Object.Forward * metres, 2) is { } place ? this.Stands(place) : this;

    Pilot Has(IEnumerable<ItemName> any)
    {
        var item = any.ElementAt(Dice.Next(any.Count()));
        Hub.inventoryManager.GetItemFromStock(item);
        return Waits(1).Chooses(item);
    }
}
