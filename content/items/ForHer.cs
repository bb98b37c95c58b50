using Gloomhall_5;
using static Enemy_States;
using static ItemName;

namespace Content.Items;

/// <summary>What things do to the teacher: what hurts her when it is thrown, and what she can't pass by when it lies in her way.</summary>
static class ForHer
{
    // -- thrown at her

    static readonly Dictionary<ItemName, Func<ItemHitReaction>> thrown = new()
    {
        [CAKE] = () => new CakeHitReaction { animationsOnFaceHit = [CakeHitOnFaceReaction], animationsOnBodyHit = [CakeHitOnBodyReaction] },
        [TOMATO] = () => new SmallItemsHitReaction(),
        [EGG] = () => new SmallItemsHitReaction(),
        [HAMMER] = () => Heavy(ThrowableItemType.Hammer),
        [CROWBAR] = () => Heavy(ThrowableItemType.Crowbar),
        [SAUCE_PAN] = () => Heavy(ThrowableItemType.none),
        [ROCK] = () => Heavy(ThrowableItemType.none),
    };

    static BigItemsHitReaction Heavy(ThrowableItemType comesBackAs) =>
        new() { throwItemType = comesBackAs, animationsOnFaceHit = [HeadHit], animationsOnBodyHit = [ItemHitInBelly] };

    public static void MayHit(SceneObject thing, ItemName name)
    {
        if (!thrown.TryGetValue(name, out var make)) return;
        var reaction = make();
        reaction.propHitOnFaceDialogue = [Line("vorla_hit_2"), Line("vorla_hit_3")];
        reaction.propHitOnBodyDialogue = [Line("vorla_hit_1"), Line("vorla_hit_4")];
        thing.Add(reaction);
    }

    static AudioClip Line(string name) => Resources.Get<AudioClip>("Sounds/" + name)!;

    // -- laid in her way

    /// <param name="Falls">What she does when she falls for it, and for how long.</param>
    sealed record Lure(ItemType Kind, Enemy_States Falls, float Seconds);

    static readonly Dictionary<ItemName, Lure> lures = new()
    {
        [SWEETBOX] = new(ItemType.EATABLE, EatWhileStanding, 8),
        [CAKE] = new(ItemType.EATABLE, EatWhileStanding, 8),
    };

    /// <summary>The part of a thing that she notices. It is off until the player lays the thing down.</summary>
    public static void MayBeNoticed(SceneObject thing, ItemName name)
    {
        if (!lures.TryGetValue(name, out var lure)) return;
        Nearby(thing).Add<EnemyObserveableItem>(n =>
        {
            (n.itemName, n.itemType, n.waitTimeOnEncounterWithMe) = (name, lure.Kind, lure.Seconds);
            (n.animationOnStartNavigation, n.animationOnReachPointAndDodgeItem) = (Walk, Walk);
            n.animationOnReachPointAndEncounterItem = lure.Falls;
        });
    }

    /// <summary>A trap that she walks into is gone soon after.</summary>
    public static void MayStepIn(SceneObject thing, TrapPlacement trap)
    {
        trap.DameVorlaDetection = Nearby(thing);
        trap.DameVorlaDetection.Add<DameVorlaDetection>(d => (d.Trap, d.DisableTrapTime) = (thing, 2));
    }

    static SceneObject Nearby(SceneObject thing)
    {
        var near = new SceneObject("Notice") { Active = false, Layer = thing.Layer };
        near.SetParent(thing, keepWorldPose: false);
        near.Add<BoxCollider>(b => (b.IsTrigger, b.Center, b.Size) = (true, new(0, 0.15f, 0), new(0.4f, 0.3f, 0.4f)));
        return near;
    }
}
