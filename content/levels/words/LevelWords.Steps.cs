using Content.Gags;
using Gloomhall_5;

namespace Content.Levels;

/// What the player is told to do, with hints, footsteps and spare things for it.
static partial class LevelWords
{
    /// <summary>The last step of a level in which she still has eyes for him on her way to the prank.</summary>
    public static Step TakesCover => new("Hide", "") { IsTakingCover = true, LeadsTo = [On(8, 0, 18).Put(new("Hiding place"))] };

    /// <summary>The last step where nothing can happen to him any more.</summary>
    public static Step Watches(string what) => new(what, "");

    /// <summary>Brings along whatever they need, and keeps instruction and footsteps at the first one that is still to do.</summary>
    static void PlanHisSteps(LevelData level, Step[] steps)
    {
        var template = level.Object;
        var guides = steps.SelectMany(step => step.LeadsTo).ToList();
        var deeds = steps.Select(step => step.Until).OfType<Deed>().SelectMany(deed => new[] { deed.Object, deed.Done });
        template.With([.. guides.Concat(deeds).Select(thing => thing.Root).Where(top => top != template).Distinct()]);
        if (WhyNobodyWins(steps, template, named: Reel.Gather(template)) is { } reason)
            throw new ArgumentException($"Nobody can win {template.Name}: {reason}");

        level.footstepsTargetItems = guides;
        // The footsteps pass over a target that is neither a thing, a door nor a mark of theirs.
        foreach (var guide in guides.Where(guide => LevelData.FootstepsPointOf(guide) == null))
            guide.Add<FootManagerCallings>();

        level.levelItems = template.AllInChildren<ItemCollection>();
        var watched = steps.Select(step => Watched(step, template)).ToList();
        for (var i = 1; i < watched.Count; i++)
            watched[i].firstTarget = watched[i - 1].firstTarget + watched[i - 1].targetCount;
        template.Add(new LevelSteps { steps = watched });
    }

    const string WhereToHide = "Press E at a wardrobe, the guest bed, the purple curtain or a bush";

    /// <summary>Names the place, for a star if he couldn't know it yet; what the store sells can be bought there too.</summary>
    static ContextualHints Hints(Step step, Step[] before)
    {
        if (step.IsTakingCover)
            // With her on her way he needs it at once, so it costs nothing.
            return new(step.Say) { hints = [new() { hint = WhereToHide, leads = true }] };
        // Nobody pays for what doesn't help him now.
        if (step.LookIn == "")
            return new(step.Say);
        var item = step.Item?.itemName ?? ItemName.NONE;
        var place = new Hint
        {
            hint = "Look in: " + step.LookIn,
            namesPlace = true,
            tellsWay = !step.IsInManyRooms,
            costToReveal = IsNews(step, before) ? 1 : 0,
            itemToPurchase = item,
            hasBuyOption = Array.Exists(Resources.Get<InventoryItem[]>("Catalog")!, i => i.itemName == item && i.price > 0),
        };
        if (step.Hint == null)
            return new(step.Say) { hints = [place] };
        var second = new Hint
        {
            hint = step.Hint,
            costToReveal = 1,
            // Where there are several places, it is about them too.
            namesPlace = step.IsInManyRooms,
        };
        return new(step.Say) { hints = [place, second] };
    }

    /// <summary>The place has a word that neither the instruction nor an earlier step has.</summary>
    static bool IsNews(Step step, Step[] before)
    {
        var known = Words(step.Say).Concat(before.SelectMany(earlier => Words($"{earlier.Say} {earlier.LookIn}"))).ToHashSet();
        return !Words(step.LookIn).All(known.Contains);

        static IEnumerable<string> Words(string text) =>
            text.Split([' ', ',', ':', ';']).Where(word => word.Length > 0 && !joints.Contains(word));
    }

    /// <summary>Words that name no place.</summary>
    static readonly HashSet<string> joints = ["the", "her", "a", "in", "on", "at", "by", "to", "of"];

    static LevelStep Watched(Step step, SceneObject template)
    {
        var watched = new LevelStep
        {
            targetCount = step.LeadsTo.Count(),
            left = [.. step.Left],
            hidingPlace = step.IsTakingCover ? step.LeadsTo.Single() : null,
            things = [.. step.Things],
            isOnTheWay = step.IsOnTheWay,
            marks = step.Until == null ? [] : [step.Until.Done],
        };
        if (step.Item is not { } item)
            return watched;
        watched.carried = item.itemName;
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

    /// <summary>Lays the thing in its place again whenever it is lost, until all these marks are on. The item of a step has one by itself.</summary>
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

    /// <summary>Nothing if somebody can, as far as this can be told without playing.</summary>
    /// <param name="named">Only these can be switched on by something.</param>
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
