using Gloomhall_5;

namespace Content.Levels;

/// <summary>One thing that the player is told to do. The screen always shows the first step that isn't done.</summary>
/// <param name="LookIn">The place that the step's hint names: the room or garden, and what to look for in it.</param>
/// <param name="Until">The deed that completes the step; the footsteps lead there. The last step needs none.</param>
sealed record Step(string Say, string LookIn, Deed? Until = null)
{
    /// <summary>A step that counts as done while he carries the item, and stays done once he has used it in the right place.</summary>
    public Step(string Say, string LookIn, SceneObject item)
        : this(Say, LookIn) => Item = item.Get<ItemCollection>() ?? throw new ArgumentException($"{item.Name} can't be carried");

    public ItemCollection? Item { get; }

    /// <summary>The things that the footsteps lead to, in order.</summary>
    public IEnumerable<SceneObject> LeadsTo
    {
        get =>
            field
            ?? (
                Item != null ? [Item.Object]
                : Until is { Parts.Length: > 0 } all ? all.Parts.Select(part => part.Guide)
                : Until != null ? [Until.Guide]
                : []
            );
        init;
    }

    /// <summary>The things that twinkle while this is the current step.</summary>
    public IEnumerable<WantedThing> Things => Item != null ? [new() { thing = Item.Object }] : Until?.Things ?? [];

    /// <summary>The instruction when only one of the step's parts is left, when two are left, and so on.</summary>
    public string[] Left { get; init; } = [];

    /// <summary>An extra sentence of the first hint, which tells where to find what he needs for this step.
    /// It goes once the deed is done.</summary>
    public (string Says, Deed Until)? NeedsFirst { get; init; }

    /// <summary>Where the footsteps lead first, if <see cref="LeadsTo"/> has several targets.</summary>
    public Deed? First { get; init; }

    /// <summary>A thing from the shop that he needs for this step. The first hint says where he has it now.</summary>
    public ItemName Tool { get; init; } = ItemName.NONE;

    /// <summary>The place to watch, for a step in which he has nothing else to do.</summary>
    public string HappensIn { get; init; } = "";

    /// <summary>A second hint, which costs another star. It must be worth the star: a player who knows his task and the place
    /// must be able to use it at once.</summary>
    public string? Hint
    {
        get => field ?? (Again is var (isBack, does) ? $"If {isBack} again, {does}" : null);
        init;
    }

    /// <summary>True if <see cref="Hint"/> is free, because it only warns him or repeats what he has read on his way here or in the opening.</summary>
    public bool HintIsFree
    {
        get => field || Again != null;
        init;
    }

    /// <summary>For a player who hasn't used his chance: where she is back, and how he lures her away once more.
    /// The second hint says so, and so does the help while he waits.</summary>
    public (string IsBack, string Does)? Again { get; init; }

    /// <summary>He has just been at the place, or the instruction itself says where it is, so the hint that names it is free.</summary>
    public bool KnowsPlace { get; init; }

    /// <summary>The step tells him to hide, and the footsteps lead to the nearest hiding place.
    /// If <see cref="Until"/> is set, he only has to hide until that has happened.</summary>
    public bool IsTakingCover { get; init; }

    /// <summary>The thing can be in any of several rooms, so the hint doesn't give directions to one of them.</summary>
    public bool IsInManyRooms { get; init; }

    /// <summary>He may find a way round this step, so it also counts as done once a later step is done.</summary>
    public bool IsOnTheWay { get; init; }

    /// <summary>The step only serves to get hold of the next step's thing,
    /// so it also counts as done once he has bought that thing.</summary>
    public bool IsToFetch { get; init; }
}
