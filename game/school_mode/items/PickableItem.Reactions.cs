/*
 * Chooses what a throw does from the item's tag and whoever it hits. PickableItem.Collided calls
 * React, which leads to HitTeacher, HitKid, the bully's reaction or a spill on the floor. Two
 * tables hold the special cases, and Apply plays, runs and counts an entry; other items get a
 * default reaction. TaskMeaning and CountsFor read the same tables, so changing an entry's Counts
 * also changes which tasks a throw can mean.
 */
using static badStundent.InSchool;

namespace badStundent;

/// <summary>What each thrown item does to the people it hits.</summary>
public partial class PickableItem
{
    /// <param name="Vanishes">Whether the hit uses up the item.</param>
    /// <param name="Counts">The kind of task that the hit counts for.</param>
    sealed record Effect<T>(Func<AudioClip?> Sound, Action<T> On, bool Vanishes = true, TaskKind? Counts = null);

    /// <summary>Keyed by the item's tag. Items that aren't listed only make her angry.</summary>
    // csharpier-ignore
    static readonly Dictionary<string, Effect<AiLocomotion>> onTeacher = new()
    {
        ["DiscoBall"] = new(() => Board.hitSound,        she => { Distract(she, disco: true); Hub.MakeKidsDance(); }),
        ["BeeHive"]   = new(() => Board.hitSound,        she => Distract(she, disco: false)),
        ["Ketchup"]   = new(() => Board.ketchupHitSound, she => she.PlayDameVorlaKetchupHitReaction(), Counts: TaskKind.Ketchup),
        ["Plunger"]   = new(() => Board.plungerHitSound, she => she.PlayDameVorlaPlungerReaction(),    Counts: TaskKind.Plunger),
        ["FartBomb"]  = new(() => Board.hitSound,        she => she.PlayDameVorlaFartLaunch(),         Counts: TaskKind.FartBomb),
        ["Banana"]    = new(() => Board.ketchupHitSound, she => she.MakeDameVorlaBananaSlipping()),
    };

    /// <summary>Keyed by the item's tag. Items that aren't listed knock the classmate over.</summary>
    // csharpier-ignore
    static readonly Dictionary<string, Effect<KidHitReaction>> onKid = new()
    {
        ["DiscoBall"]   = new(() => Board.hitSound,            StartDisco),
        ["BeeHive"]     = new(() => Board.beehiveKidSound,     kid => kid.OnHitReactionKid(false, true)),
        ["Ketchup"]     = new(() => Board.hitSound,            kid => { kid.OnKetchupHitReaction(); Hub.MoveKidsCafe(); }, Vanishes: false, Counts: TaskKind.Ketchup),
        ["Banana"]      = new(() => Board.hitSound,            kid => kid.MoveKidToBananaSlipPosition()),
        ["Calculator"]  = new(() => Board.kidCalculatorScream, kid => kid.MakeKidCount(), Vanishes: false),
        ["Plunger"]     = new(() => Board.plungerHitSound,     kid => kid.KidPlungerHit(),       Counts: TaskKind.Plunger),
        ["FartBomb"]    = new(() => Board.hitSound,            kid => kid.KidFartBombReaction(), Counts: TaskKind.FartBomb),
        ["ChalkPowder"] = new(() => Board.hitSound,            kid => kid.KidSneezeReaction()),
        ["ColorBottle"] = new(() => null,                      kid => kid.OnColorBottleHit(), Vanishes: false),
    };

    /// <summary>
    /// False doesn't mean that nothing happens: unlisted items still get the default reaction, and
    /// the bully has no table. Power-ups are checked by component, because PowerupTrigger starts
    /// their scene.
    /// </summary>
    public bool HasEffectOn(SceneObject victim) =>
        victim.Tag == TeacherTag
            ? Get<PowerupTrigger>() != null || onTeacher.ContainsKey(Tag)
            : victim.Tag == KidTag && onKid.ContainsKey(Tag);

    /// <summary>Returns the open task that wants this item to be thrown at somebody, or null if there is none.</summary>
    public Tasks? TaskMeaning(SceneObject? victim)
    {
        // The first open match in the level's order wins. CountsFor is wider: it also accepts a
        // classmate whose hit would start the food fight.
        if (victim != null)
            foreach (var task in ThisLevel.tasks)
                if (task.IsOpen && Means(task, victim))
                    return task;
        return null;
    }

    /// <summary>Returns whether hitting somebody with this item counts for a task, even if the task means somebody else.</summary>
    public bool CountsFor(Tasks task, SceneObject victim) =>
        Means(task, victim) || task.foodFight && victim.Tag == KidTag && AnybodyStartsTheFight;

    /// <summary>
    /// Ketchup on a classmate fits a HitKid or a Ketchup task. A Calculator is listed without
    /// Counts, so it fits only HitKid.
    /// </summary>
    bool Means(Tasks task, SceneObject victim) =>
        victim.Tag switch
        {
            BullyTag => task.Kind == TaskKind.FoodFight,
            TeacherTag => task.Kind == TaskKind.HitTeacher || task.Kind == onTeacher.GetValueOrDefault(Tag)?.Counts,
            KidTag => task.Kind == TaskKind.HitKid || task.Kind == onKid.GetValueOrDefault(Tag)?.Counts,
            _ => false,
        };

    void React(Collider other, KidHitReaction? kid, Vector3 at)
    {
        // Walls and furniture get no burst. An item that can hit a person must carry a HitBurst.
        if (other.Tag is TeacherTag or BullyTag || kid != null)
            Get<HitBurst>()!.GoOff(other.Object, at);
        if (other.Tag == TeacherTag)
            HitTeacher();
        else if (kid != null)
            HitKid(kid);
        else if (other.Tag == BullyTag)
        {
            Board.PlayAudioClip(Board.hitSound);
            other.Object.InChildren<BullyHitReaction>()!.OnHitReaction();
            // Only tools, or items in the boss fight, go back at once; others wait for the 25
            // seconds started by the throw.
            ReturnToPos();
        }
        else if (other.Tag == FloorTag && Tag is "GeometryBox" or "WaterBottle")
        {
            // Collided leaves this flag set when these two items bounce off furniture, so they can
            // still spill. Clearing it here stops the next bounce from spilling again.
            isThrownByPlayer = false;
            (Tag == "WaterBottle" ? Hub.waterPuddle : Hub.pencilsStack)!.Clone(position: OpenFloorNear(at));
            Later(nameof(ReturnToPos), Tag == "WaterBottle" ? 1.25f : 0);
        }
    }

    /// <summary>Returns a place for something that was spilt. Near a wall, the place moves back towards the thrower,
    /// so that nobody slips into the wall.</summary>
    static Vector3 OpenFloorNear(Vector3 at)
    {
        const float Room = 0.6f,
            Step = 0.15f;
        // Flattens the search to just above the floor, which is taken to be at height 0.
        at.Y = 0.006f;
        // The tiny offset keeps the vector from being zero, and the result from being NaN, if the
        // player stands exactly there.
        var back = Vector3.Normalize(Hub.player.Position with { Y = at.Y } - at + new Vector3(1e-4f, 0, 0));
        var touched = new Collider[1];
        // Tries the spot itself first, then up to 7 * 0.15 = 1.05 back towards the player.
        for (var steps = 0; steps < 8; steps++)
        {
            var tried = at + back * (steps * Step);
            // The sphere's lowest point is 0.1 above the spot, so the floor itself doesn't count
            // as an obstacle. People are masked out too.
            if (Physics.InSphere(tried + Vector3.UnitY * (Room + 0.1f), Room, touched, Thrower.targets & ~Thrower.people) == 0)
                return tried;
        }
        // All eight places were blocked, so the spill stays where it landed.
        return at;
    }

    void HitTeacher()
    {
        if (onTeacher.TryGetValue(Tag, out var effect))
        {
            Apply(effect, Teacher);
            Hub.closeUp.Of(Hub.teacher);
            // Checked after Apply, because Distract sets this flag: a DiscoBall or BeeHive stops
            // here, as does any listed hit while she is already marked as hit.
            if (Teacher.isHitByObjectByPlayer)
                return;
            Report("GamePlay:TeacherActivity:GetHit");
            Teacher.PlayHitAudio();
            Teacher.isHitByObjectByPlayer = !ThisLevel.allTasksCompleted;
            return;
        }
        Board.PlayAudioClip(Board.hitSound);
        // PowerupTrigger handles the rest of a power-up's hit, including destroying the item, so
        // she mustn't get angry or send it back as well.
        if (isAbility)
            return;
        // Must be set before Collided goes on to Break, which would otherwise distract her a
        // second time when a mug, say, shatters on her.
        Teacher.isHitByObjectByPlayer = true;
        Teacher.DistractedDameVorlaByPropSound(false, false);
        Teacher.PlayTeacherAudio(Board.dameVorlaAngrySound);
        Teacher.PlayHitAudio();
        // Hub runs the two-second sequence, since the item may be gone from the scene before it
        // ends.
        Hub.Run(Anger());
        Later(nameof(ReturnToPos), 0);
    }

    internal static IEnumerator<Wait> Anger()
    {
        Teacher.HitParticles.Flash();
        yield return Wait.Seconds(1);
        Teacher.AngryParticle.Flash();
        Board.PlayAudioClip(Board.dameVorlaAngrySound1);
        yield return Wait.Seconds(1);
        Teacher.AngryParticle.Switch(false);
    }

    void HitKid(KidHitReaction kid)
    {
        Board.PlayRandomKidDialogue();
        if (onKid.TryGetValue(Tag, out var effect))
        {
            Apply(effect, kid);
            Hub.closeUp.Of(kid.kidLocomotion.Object);
            return;
        }
        Board.PlayAudioClip(Board.hitSound);
        RageDoll(kid);
    }

    public static void RageDoll(KidHitReaction kid)
    {
        // The push is given only if KnockOver reports success.
        if (kid.KnockOver(4))
            kid.kidLocomotion.AddForceToRagdollNew(15, 15);
    }

    void Apply<T>(Effect<T> effect, T victim)
    {
        // The clip is looked up at the moment of the hit, not when the static table is built.
        Board.PlayAudioClip(effect.Sound());
        effect.On(victim);
        // Disable hides the item and restocks it after 6 seconds, or at once for a tool such as
        // the FartBomb.
        if (effect.Vanishes)
            Later(nameof(Disable), 0);
        // Collided counts HitTeacher or HitKid separately afterwards, so one hit can serve two
        // kinds of task.
        if (effect.Counts is { } kind)
            ThisLevel.Count(kind);
    }

    internal static void Distract(AiLocomotion she, bool disco)
    {
        she.isHitByObjectByPlayer = true;
        she.DistractedDameVorlaByPropSound(disco, !disco);
        Board.ToggleBackground(false);
    }

    static void StartDisco(KidHitReaction kid)
    {
        Teacher.DistractedDameVorlaByPropSound(true, false);
        kid.OnHitReactionKid(true, false);
        // Also true if there are no props at all; the classmate then reacts without music or a
        // disco floor.
        if (Teacher.discoProps is not { Active: true })
            return;
        Board.ToggleBackground(false);
        Board.DiscoMusicAudioSource.Play(Board.kidDiscoSound, loop: true);
        Hub.LayDiscoFloor(kid.Position);
    }
}
