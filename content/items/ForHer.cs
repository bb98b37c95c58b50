using Content.Gags;
using Gloomhall_5;
using static Enemy_States;
using static ItemName;

namespace Content.Items;

/// <summary>What items do to the teacher: some hurt her when thrown, and some she can't resist when they lie in her way.</summary>
static class ForHer
{
    // -- things that the player throws at her

    static readonly Dictionary<ItemName, Func<ItemHitReaction>> thrown = new()
    {
        [CAKE] = () => new CakeHitReaction { animationsOnFaceHit = [CakeHitOnFaceReaction], animationsOnBodyHit = [CakeHitOnBodyReaction] },
        [TOMATO] = () => new SmallItemsHitReaction(),
        [EGG] = () => new SmallItemsHitReaction(),
        [HAMMER] = () => Heavy(ThrowableItemType.Hammer),
        [CROWBAR] = () => Heavy(ThrowableItemType.Crowbar),
        [SAUCE_PAN] = () => Heavy(ThrowableItemType.none),
        [ROCK] = () => Heavy(ThrowableItemType.none),
        [STINKBOMB] = () => Stops(SenseBadSmell),
        [TASER] = () => Stops(LittleCurrentShockWithMic),
    };

    static BigItemsHitReaction Heavy(ThrowableItemType comesBackAs) =>
        new()
        {
            throwItemType = comesBackAs,
            animationsOnFaceHit = [HeadHit],
            animationsOnBodyHit = [ItemHitInBelly],
        };

    static BigItemsHitReaction Stops(Enemy_States does) => new() { animationsOnFaceHit = [does], animationsOnBodyHit = [does] };

    public static IEnumerable<ItemName> Thrown => thrown.Keys;

    public static void MayHit(SceneObject thing, ItemName name)
    {
        if (!thrown.TryGetValue(name, out var make))
            return;
        var reaction = make();
        reaction.propHitOnFaceDialogue = [Clip("vorla_hit_2"), Clip("vorla_hit_3")];
        reaction.propHitOnBodyDialogue = [Clip("vorla_hit_1"), Clip("vorla_hit_4")];
        reaction.onFace = Template($"Hits/{name} on her {Bone.Head}");
        reaction.onBody = Template($"Hits/{name} on her {Bone.Chest}");
        thing.Add(reaction);
        if (name == STINKBOMB)
            Reeks(thing);
    }

    /// <summary>Makes a thing stink wherever it lands, until it is picked up again.</summary>
    static void Reeks(SceneObject thing)
    {
        var smell = GagWords.Effect(Trace.Stink).Under(thing);
        var item = thing.Get<LevelBasedItemCollectionWithEvents>()!;
        item.onDrop = new(Call.Switch(smell, true));
        item.onSelect = new(Call.Switch(smell, false));
    }

    // -- things that the player lays in her way

    /// <param name="Sounds">
    /// The sound that the lure makes while it lies there, if any. She hears it even through walls;
    /// <see cref="EnemyObserveableItemBySound"/> says from how far and for how long.
    /// </param>
    /// <param name="Falls">What she does for <c>Seconds</c> seconds when she falls for the lure.</param>
    /// <param name="Goes">Seconds until the lure is gone. Things that belong to the house stay.</param>
    sealed record Lure(
        ItemType Kind,
        Enemy_States Falls,
        float Seconds,
        float? Goes,
        string Sees,
        string Says,
        EnemyHoldingItems? Holds = null,
        string? Sounds = null
    );

    static readonly Lure nobodyThere = new(ItemType.DistractorBySound, LookAround, 4, Goes: null, "vorla_alert", "vorla_mutter");

    /// A thing with a row in this table lures her wherever it is laid down.
    static readonly Dictionary<ItemName, Lure> lures = new()
    {
        [SWEETBOX] = new(ItemType.EATABLE, EatWhileStanding, 8, 0.6f, "vorla_hm", "vorla_yum", EnemyHoldingItems.CakePiece),
        [CAKE] = new(ItemType.EATABLE, EatWhileStanding, 8, 0.6f, "vorla_hm", "vorla_yum", EnemyHoldingItems.CakePiece),
        [BURGLAR_ALARM] = new(ItemType.DistractorBySound, BellReaction, 7, 3, "vorla_alert", "vorla_anger", Sounds: "alarm_clock"),
        [BEAR_TRAP] = new(ItemType.TRAP, FootStepInAnimalTrap, 9, 0.1f, "vorla_hm", "vorla_bear_trap", EnemyHoldingItems.BearTrapInFoot),
        [GONG] = nobodyThere,
        [DOORBELL] = nobodyThere,
        [MOBILE_PHONE] = nobodyThere,
    };

    /// <summary>Everything that she can notice: these lures, and the rubber snake, which she can notice only in its own level.</summary>
    public static List<ItemName> Noticed => [.. lures.Keys, FROZEN_SNAKE];

    /// <summary>Adds the part of a thing that she notices. That part is off until the player lays the thing down.</summary>
    public static void MayBeNoticed(SceneObject thing, ItemName name)
    {
        if (name == BEAR_TRAP || !lures.TryGetValue(name, out var lure))
            return;
        var notice = Nearby(thing);
        notice.Add<TellsWhetherSheComes>();
        thing.Get<LevelBasedItemCollectionWithEvents>()!.onDrop = new(Call.Switch(notice, true));
        if (lure.Sounds == null)
        {
            notice.Tag = Constant.TAG.ItemObservingPoint;
            notice.Add<EnemyObserveableItem>(n => Fill(n, thing, name, lure));
            return;
        }
        notice.Add(
            new AudioSource
            {
                Clip = Clip(lure.Sounds),
                Loop = true,
                InSpace = true,
                PlaysOnWake = true,
            }
        );
        CallsHer(notice, thing, name, lure);
    }

    /// <summary>When the player makes something in the house ring, such as the gong, she comes to see who it was.</summary>
    public static void MayBeHeard(Plaything thing, ItemName name)
    {
        var notice = Nearby(thing.Object);
        notice.Layer = Layers.IgnoresRays;
        // She comes to the spot on the floor in front of the thing.
        notice.LocalPosition = new(0, -thing.Object.Position.Y, 0.6f);
        thing.objectsToEnable = [notice];
        // Gives the player time to hide.
        thing.objectsEnableTime = [4];
        CallsHer(notice, thing.Object, name, lures[name]);
        // A gong or a doorbell is made to be heard all over the house.
        notice.Get<EnemyObserveableItemBySound>()!.rangeOfSound = 12;
    }

    /// <summary>Lets her hear a thing from afar and come to look at it.</summary>
    static void CallsHer(SceneObject notice, SceneObject thing, ItemName name, Lure lure)
    {
        var there = Nearby(notice);
        there.Active = true;
        there.Tag = Constant.TAG.ItemObservingPoint;
        notice.Get<BoxCollider>()!.Enabled = false;
        notice.Add(new SphereCollider { IsTrigger = true });
        notice.Add<EnemyObserveableItemBySound>(n => Fill(n, thing, name, lure));
    }

    /// <summary>A trap that she walks into disappears soon after, whether it bit her or not.</summary>
    public static void MayStepIn(SceneObject thing, TrapPlacement trap)
    {
        trap.DameVorlaDetection = Nearby(thing);
        trap.DameVorlaDetection.Add(new DameVorlaDetection { Trap = thing, DisableTrapTime = 2 });
        // She notices the trap only when she steps in it, not from across the room.
        var bite = Nearby(trap.DameVorlaDetection);
        bite.Add<Gloomhall_5.Trap>(t => Fill(t, thing, BEAR_TRAP, lures[BEAR_TRAP]));
        trap.DameVorlaDetection.Add(new ActionOnEnemyTrigger { objectsToEnable = [bite] });
    }

    static void Fill(EnemyObserveableItem notice, SceneObject thing, ItemName name, Lure lure)
    {
        notice.itemName = name;
        notice.itemType = lure.Kind;
        notice.waitTimeOnEncounterWithMe = lure.Seconds;
        notice.animationOnStartNavigation = Walk;
        notice.animationOnReachPointAndDodgeItem = Walk;
        notice.navAgentSpeedOnReachPointAndEncounterItem = 0;
        notice.animationOnReachPointAndEncounterItem = lure.Falls;
        notice.startDialogue = Clip(lure.Sees);
        notice.endDialogueOnEncounter = Clip(lure.Says);
        notice.endDialogueOnDodge = Clip("vorla_mutter");
        if (lure.Goes is { } goes)
        {
            notice.objectsToDisableOnEndAndEncounter = [thing];
            notice.timeForDisableObjectsOnEndAndEncounter = [goes];
        }
        notice.navigationStartCameraAngle = new(8, 200, 0);
        notice.navigationStartCameraPosition = new(0, 1.6f, -2.3f);
        notice.cameraAngleOnNavEndAndEncounterItem = new(6, 200, 0);
        notice.cameraPositionOnNavEndAndEncounterItem = new(0, 1.5f, -2.2f);
        notice.cameraAngleOnNavEndAndDodgeItem = new(8, 200, 0);
        notice.cameraPositionOnNavEndAndDodgeItem = new(0, 1.6f, -2.3f);
        if (lure.Holds is not { } held)
            return;
        notice.enemyObjectsToEnableOnEndAndEncounter = [held];
        notice.timeForEnableEnemyObjectsOnEndAndEncounter = [0.1f];
        notice.enemyObjectsToDisableOnEndAndEncounter = [held];
        notice.timeForDisableEnemyObjectsOnEndAndEncounter = [lure.Seconds - 0.5f];
    }

    static SceneObject Nearby(SceneObject thing)
    {
        var near = new SceneObject("Notice") { Active = false, Layer = thing.Layer }.Under(thing);
        near.Add(
            new BoxCollider
            {
                IsTrigger = true,
                Center = new(0, 0.15f, 0),
                Size = new(0.4f, 0.3f, 0.4f),
            }
        );
        return near;
    }
}
