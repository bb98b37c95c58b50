using Content.Gags;
using Gloomhall_5;

namespace Content.Levels;

/// What the player is told to do, with its hints, its footsteps and spare copies of the things he needs.
static partial class LevelWords
{
    /// <summary>The last step of a level, if she can still notice him on her way to the prank.</summary>
    public static Step TakesCover => new("Hide", "") { IsTakingCover = true, LeadsTo = [On(8, 0, 18).Put(new("Hiding place"))] };

    /// <summary>He has to wait until this has happened, and she must not see him. The hint names a hiding place.</summary>
    public static Step WaitsInHiding(string what, Deed until) => TakesCover with { Say = what, Until = until };

    /// <summary>The last step of a level, if she can't catch him any more and he only has to watch the prank.</summary>
    /// <param name="where">The place where it happens. The page of hints names it for free.</param>
    public static Step Watches(string what, string where) => new(what, "") { HappensIn = where };

    /// <summary>
    /// Adds everything that the steps need, and keeps the instruction and the footsteps at the first step that isn't done.
    /// </summary>
    static void PlanHisSteps(LevelData level, Step[] steps)
    {
        var template = level.Object;
        var guides = steps.SelectMany(step => step.LeadsTo).ToList();
        var deeds = steps
            .SelectMany(step => new[] { step.Until, step.First })
            .OfType<Deed>()
            .SelectMany(deed => new[] { deed.Object, deed.Done });
        template.With([.. guides.Concat(deeds).Select(thing => thing.Root).Where(top => top != template).Distinct()]);
        if (WhyNobodyWins(steps, template, named: Reel.Gather(template)) is { } reason)
            throw new ArgumentException($"Nobody can win {template.Name}: {reason}");

        level.footstepsTargetItems = guides;
        // Footsteps only lead to things, to doors and to objects with `FootManagerCallings`, so every other target gets that component.
        foreach (var guide in guides.Where(guide => LevelData.FootstepsPointOf(guide) == null))
            guide.Add<FootManagerCallings>();

        level.levelItems = template.AllInChildren<ItemCollection>();
        var watched = steps.Select(step => Watched(step, template)).ToList();
        for (var i = 1; i < watched.Count; i++)
            watched[i].firstTarget = watched[i - 1].firstTarget + watched[i - 1].targetCount;
        template.Add(new LevelSteps { steps = watched });
    }

    const string WhereToHide = "Press E at a wardrobe, the guest bed, a bush or the purple curtain in the living room";

    /// <summary>
    /// The first hint names the place, and costs a star if he couldn't know it yet.
    /// If the store sells the thing, he can also buy it from the hints.
    /// </summary>
    static ContextualHints Hints(Step step, Step[] before, string inView)
    {
        if (step.IsTakingCover)
            // This hint is free, because she may be on her way, and he needs it at once.
            return new(step.Say) { hints = [new() { hint = WhereToHide }] };
        // He only has to watch, so there is no hint that he could pay for.
        if (step.LookIn == "")
            return new(step.Say) { happensIn = step.HappensIn };
        var item = step.Item?.itemName ?? ItemName.NONE;
        // If the first hint names several rooms, he pays for the second, which says in which of them it is.
        var isVague = step is { IsInManyRooms: true, Hint: not null };
        var place = new Hint
        {
            hint = HintManager.Where + step.LookIn,
            namesPlace = true,
            tellsWay = !step.IsInManyRooms,
            needsFirst = step.NeedsFirst?.Says ?? "",
            hasIt = step.NeedsFirst?.Until.Done,
            tool = step.Tool,
            costToReveal = step.NeedsFirst != null || !isVague && IsNews(step, before, inView) ? 1 : 0,
            itemToPurchase = item,
            hasBuyOption = Array.Exists(Resources.Get<InventoryItem[]>("Catalog")!, i => i.itemName == item && i.price > 0),
        };
        if (step.Hint == null)
            return new(step.Say) { hints = [place] };
        var second = new Hint
        {
            hint = step.Hint,
            costToReveal = step.HintIsFree ? 0 : 1,
            // If the thing can be in any of several rooms, the second hint also says where to look.
            namesPlace = step.IsInManyRooms,
        };
        return new(step.Say) { hints = [place, second] };
    }

    /// <summary>Whether it helps the player to be told the place; if not, that hint is free.
    /// It helps if the place's name has a word that is neither in the instruction nor in an earlier step,
    /// and if he didn't see the place when the level began.</summary>
    static bool IsNews(Step step, Step[] before, string inView)
    {
        if (step.KnowsPlace)
            return false;
        var known = Words($"{step.Say} {inView}")
            .Concat(before.SelectMany(earlier => Words($"{earlier.Say} {earlier.LookIn}")))
            .ToHashSet();
        return !Words(step.LookIn).All(known.Contains);

        static IEnumerable<string> Words(string text) =>
            text.Split([' ', ',', ':', ';']).Where(word => word.Length > 0 && !joints.Contains(word));
    }

    /// <summary>Words that say nothing about a place, and are ignored when two places are compared.</summary>
    static readonly HashSet<string> joints = ["the", "her", "a", "in", "on", "at", "by", "to", "of"];

    static LevelStep Watched(Step step, SceneObject template)
    {
        var watched = new LevelStep
        {
            targetCount = step.LeadsTo.Count(),
            visited =
            [
                .. step.LeadsTo.Select(thing => Array.Find([.. step.Until?.Parts ?? [], step.First], deed => deed?.Guide == thing)?.Done),
            ],
            left = [.. step.Left],
            hidingPlace = step.IsTakingCover ? step.LeadsTo.Single() : null,
            isWaiting = step is { IsTakingCover: true, Until: not null },
            things = [.. step.Things],
            isOnTheWay = step.IsOnTheWay,
            isToFetch = step.IsToFetch,
            luresHerAgain = step.Again?.Does,
            marks = step.Until == null ? [] : [step.Until.Done],
        };
        if (step.Item is not { } item)
            return watched;
        (watched.carried, watched.own) = (item.itemName, item.Object);
        watched.marks =
        [
            .. watched.marks,
            .. template
                .AllInChildren<ItemPlacer>()
                .SelectMany(target => target.enable_itemBasedObjectsHandling_OnPlacement)
                .Where(use => use.dependencyItem == item.itemName)
                .SelectMany(use => use.objectsToManipulate.OfType<SceneObject>()),
        ];
        if (watched.marks.Count > 0)
            template.With(Spare(item.Object, [.. watched.marks]));
        return watched;
    }

    /// <summary>
    /// Whenever the thing is lost, puts a copy where it first lay, until all the `until` objects are switched on.
    /// The item of a step gets its spare copies automatically.
    /// </summary>
    public static SceneObject Spare(SceneObject item, params SceneObject[] until)
    {
        var spare = item.Copy().Hidden();
        spare.LocalPosition = item.Position;
        spare.LocalRotation = item.Rotation;
        var keeper = Group($"Spare {item.Name}", default, spare);
        keeper.Add(
            new SpareItem
            {
                item = item.Get<ItemCollection>()!,
                spare = spare,
                neededUntil = [.. until],
            }
        );
        return keeper;
    }

    /// <summary>Returns the reason why the level can't be won, or null if none can be found without playing it.</summary>
    /// <param name="named">All objects that some component refers to, and can therefore switch on.</param>
    static string? WhyNobodyWins(Step[] steps, SceneObject template, HashSet<SceneObject> named)
    {
        if (Array.Find(steps, step => step.Until is { } deed && !named.Contains(deed.Done)) is { } open)
            return $"nothing that he does fulfils \"{open.Say}\"";
        var lastDeed = Array.FindLast(steps, step => step.Until != null);
        return
            lastDeed == null || template.AllInChildren<Component>().Exists(part => part is LevelFilm { BadNews: null } or FadedEndCinematic)
            ? null
            : $"no film wins it after \"{lastDeed.Say}\"; let what she answers to that say Wins(film)";
    }
}
