using Content.Gags;
using Gloomhall_5;

namespace Content.Levels;

/// <summary>Something the player does, while a level is written: what he does it with, the mark that is switched on by it, and what follows.</summary>
class Deed
{
    readonly ManipulateObjectsOnEnable follows;

    /// <param name="thing">What he finds in the level.</param>
    public Deed(SceneObject thing)
    {
        Object = thing;
        Guide = Done = new($"Done: {thing.Name}") { Active = false, LocalPosition = thing.Position };
        follows = Done.Add<ManipulateObjectsOnEnable>();
    }

    public SceneObject Object { get; }

    /// <summary>Switched on once he has done it. Give it to any list of things to enable.</summary>
    public SceneObject Done { get; }

    /// <summary>What the footsteps lead to.</summary>
    public SceneObject Guide { get; init; }

    /// <summary>The number of the key that it gives him.</summary>
    public int Key { get; init; } = -1;

    /// <summary>The tool that he is seen to hold once he has taken it.</summary>
    public SceneObject? InHand { get; set; }

    /// <summary>The deeds that it consists of, if there are several.</summary>
    public Deed[] Parts { get; init; } = [];

    /// <summary>What he uses for it; a place that he only comes to is no thing.</summary>
    public IEnumerable<WantedThing> Things =>
        Object.Get<Interactable>() != null || Object.Get<InteractableItem>() != null
            ? [new() { thing = Object, done = Done }]
            : Parts.SelectMany(part => part.Things);

    /// <summary>He is seen to hold the tool once it has flown to him.</summary>
    public Deed ThenHolds(SceneObject inHand) => Then(1.5, inHand);

    /// <summary>These are switched off until then.</summary>
    public Deed Then(params SceneObject[] things) => Then(0, things);

    public Deed Then(double after, params SceneObject[] things)
    {
        follows.ObjectsToEnable.AddRange(things.Select(thing => thing.Hidden()));
        follows.timeToEnable = [.. follows.timeToEnable, .. things.Select(_ => (float)after)];
        return this;
    }

    /// <summary>These are switched off by it. The step in which the player himself hides is <see cref="LevelWords.TakesCover"/>.</summary>
    public Deed Hides(params SceneObject[] things) => Hides(0, things);

    public Deed Hides(double after, params SceneObject[] things)
    {
        follows.ObjectsToDisable.AddRange(things);
        follows.timeToDisable = [.. follows.timeToDisable, .. things.Select(_ => (float)after)];
        return this;
    }

    public Deed Sounds(string name) => Then(LevelWords.Heard(name));

    /// <summary>Makes these calls as soon as it is done.</summary>
    public Deed Calls(params Call[] calls)
    {
        Done.Add(new EnableDisableInvoke { onEnable = new(calls) });
        return this;
    }

    /// <summary>It isn't there before another one is done.</summary>
    public Deed After(Deed earlier)
    {
        earlier.Then(Object);
        return this;
    }

    public static implicit operator SceneObject(Deed deed) => deed.Object;
}

/// <summary>A deed whose component the level goes on to use.</summary>
sealed class Deed<T>(T component) : Deed(component.Object)
    where T : Component
{
    public T It => component;
}

/// <summary>Something of the house on which a prank is played: what it takes, and what each thing leads to.</summary>
sealed class Target(LevelBasedItemPlacer placer)
{
    public LevelBasedItemPlacer It => placer;

    /// <summary>The right thing.</summary>
    /// <param name="answer">She comes at once. Leave it out where she comes only after more, or never.</param>
    public Deed Wants(ItemName item, Answer? answer = null)
    {
        placer.desiredItems.Add(item);
        placer.levelSucessPoint = answer?.It ?? placer.levelSucessPoint;
        return Takes(item);
    }

    /// <summary>The wrong thing: she finds out, and that can't be made good. It lies on the target until she lifts it.</summary>
    /// <param name="sheStands">Where she does so, looking at it.</param>
    public Target SpoiltBy(ItemName item, Spot sheStands, string advice = "", Reel? ends = null)
    {
        var lies = new Spot(placer.Position, placer.Object.Angles.Y);
        var evidence = Prop(item, lies, 1.3);
        return SpoiltBy(item, LevelWords.SheFindsOut(sheStands, evidence, advice: advice, ends: ends), evidence);
    }

    /// <summary>The same with an answer of the level's own. Several wrong things may share it.</summary>
    public Target SpoiltBy(ItemName item, Answer answer, params SceneObject[] shows)
    {
        placer.restricteditems.Add(item);
        placer.levelFailPoint ??= answer.It;
        placer.isCriticalTask = true;
        var deed = Takes(item).Then(shows);
        // The target knows one place where she finds out; another one calls her a moment later, and so has the last word.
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
