using Content.Gags;
using Gloomhall_5;

namespace Content.Levels;

/// <summary>
/// An action the player takes in a level: the object he uses, the marker switched on when he's done, and the consequences.
/// </summary>
class Deed
{
    readonly ManipulateObjectsOnEnable follows;

    /// <param name="thing">The object he uses.</param>
    public Deed(SceneObject thing)
    {
        Object = thing;
        Guide = Done = new($"Done: {thing.Name}") { Active = false, LocalPosition = thing.Position };
        follows = Done.Add<ManipulateObjectsOnEnable>();
    }

    public SceneObject Object { get; }

    /// <summary>The marker that is switched on once the deed is done. It can be added to any list of things to enable.</summary>
    public SceneObject Done { get; }

    /// <summary>The thing to which the footsteps lead.</summary>
    public SceneObject Guide { get; init; }

    /// <summary>The number of the key that this deed gives him; -1 for no key.</summary>
    public int Key { get; init; } = -1;

    /// <summary>The tool shown in his hand once he has taken it.</summary>
    public SceneObject? InHand { get; set; }

    /// <summary>The deeds that this one consists of, if it has several parts.</summary>
    public Deed[] Parts { get; init; } = [];

    /// <summary>The things that he has to use. A place that he only has to reach doesn't count as a thing.</summary>
    public IEnumerable<WantedThing> Things =>
        Object.Get<Interactable>() != null || Object.Get<InteractableItem>() != null
            ? [new() { thing = Object, done = Done }]
            : Parts.SelectMany(part => part.Things);

    /// <summary>The tool appears in his hand once it has flown to him.</summary>
    public Deed ThenHolds(SceneObject inHand)
    {
        inHand.Get<ToolInHand>()!.found = Object.Get<ToolCollection>();
        return Then(1.5, inHand);
    }

    /// <summary>If he carries such an item already, say because he has bought one, he needn't take this tool, and can't:
    /// otherwise using one would take both from him.</summary>
    public Deed OrHasHisOwn(ItemName item)
    {
        // The tool's object is switched off only after the tool has flown to him. Any earlier, and it would hang in the air.
        const double HasFlown = 2;
        Object.Add(new OnceCarried { item = item, mark = Done });
        return Hides(HasFlown, Object);
    }

    /// <summary>Keeps these things switched off until the deed is done.</summary>
    public Deed Then(params SceneObject[] things) => Then(0, things);

    public Deed Then(double after, params SceneObject[] things)
    {
        follows.ObjectsToEnable.AddRange(things.Select(thing => thing.Hidden()));
        follows.timeToEnable = [.. follows.timeToEnable, .. things.Select(_ => (float)after)];
        return this;
    }

    /// <summary>
    /// Switches these things off once the deed is done. For the step in which he himself hides, use <see cref="LevelWords.TakesCover"/>.
    /// </summary>
    public Deed Hides(params SceneObject[] things) => Hides(0, things);

    public Deed Hides(double after, params SceneObject[] things)
    {
        follows.ObjectsToDisable.AddRange(things);
        follows.timeToDisable = [.. follows.timeToDisable, .. things.Select(_ => (float)after)];
        return this;
    }

    public Deed Sounds(string name) => Then(LevelWords.Heard(name));

    public Deed Calls(params Call[] calls)
    {
        Done.Add(new EnableDisableInvoke { onEnable = new(calls) });
        return this;
    }

    /// <summary>The thing that he needs for this deed only appears once the earlier deed is done.</summary>
    public Deed After(Deed earlier)
    {
        earlier.Then(Object);
        return this;
    }

    public static implicit operator SceneObject(Deed deed) => deed.Object;
}

/// <summary>A deed that gives access to its component, so the level can set it up further.</summary>
sealed class Deed<T>(T component) : Deed(component.Object)
    where T : Component
{
    public T It => component;
}

/// <summary>Something in the house on which a prank is played: which items it takes, and what each of them leads to.</summary>
sealed class Target(LevelBasedItemPlacer placer)
{
    public LevelBasedItemPlacer It => placer;

    /// <summary>Makes this the right item for the prank.</summary>
    /// <param name="answer">Calls her as soon as he has used the item. Leave it out if she only comes after more deeds, or never.</param>
    public Deed Wants(ItemName item, Answer? answer = null)
    {
        placer.desiredItems.Add(item);
        placer.levelSucessPoint = answer?.It ?? placer.levelSucessPoint;
        return Takes(item);
    }

    /// <summary>Makes this a wrong item: she finds out, and the prank is lost. The item lies on the target until she lifts it.</summary>
    /// <param name="sheStands">Where she stands while she looks at it.</param>
    public Target SpoiltBy(ItemName item, Spot sheStands, string advice = "", Reel? ends = null)
    {
        var lies = new Spot(placer.Position, placer.Object.Angles.Y);
        var evidence = Prop(item, lies, 1.3);
        return SpoiltBy(item, LevelWords.SheFindsOut(sheStands, evidence, advice: advice, ends: ends), evidence);
    }

    /// <summary>Makes this a wrong item for the target. Using it calls the teacher, and the answer is what she then does.
    /// Several wrong items can share one answer.</summary>
    public Target SpoiltBy(ItemName item, Answer answer, params SceneObject[] shows)
    {
        placer.restricteditems.Add(item);
        placer.levelFailPoint ??= answer.It;
        placer.isCriticalTask = true;
        var deed = Takes(item).Then(shows);
        // After any wrong item, she sets out for `levelFailPoint`. If this one calls her elsewhere, that takes over a moment later.
        if (placer.levelFailPoint != answer.It)
            deed.Then(0.1, answer).Hides(placer.levelFailPoint.Object);
        return this;
    }

    Deed Takes(ItemName item)
    {
        var deed = new Deed(placer.Object) { Guide = placer.Object };
        placer.dependencyItems.Add(item);
        placer.enable_itemBasedObjectsHandling_OnPlacement =
        [
            .. placer.enable_itemBasedObjectsHandling_OnPlacement,
            new()
            {
                name = item.ToString(),
                dependencyItem = item,
                objectsToManipulate = [deed.Done],
                manipulationTime = [0],
            },
        ];
        return deed;
    }

    public static implicit operator SceneObject(Target target) => target.It.Object;
}
