using Gloomhall_5;

namespace Content.Levels;

/// <summary>One thing that the player is told to do. The instruction is always the first step that isn't done.</summary>
/// <param name="LookIn">The place that its hint names.</param>
/// <param name="Until">It is done by this, and the footsteps lead there. The last step needs none.</param>
sealed record Step(string Say, string LookIn, Deed? Until = null)
{
    /// <summary>Done while he carries the thing, and for good once it is used where it is wanted.</summary>
    public Step(string Say, string LookIn, SceneObject item)
        : this(Say, LookIn) => Item = item.Get<ItemCollection>() ?? throw new ArgumentException($"{item.Name} can't be carried");

    public ItemCollection? Item { get; }

    /// <summary>What the footsteps lead to, one after the other.</summary>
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

    /// <summary>What twinkles while this is to do.</summary>
    public IEnumerable<WantedThing> Things => Item != null ? [new() { thing = Item.Object }] : Until?.Things ?? [];

    /// <summary>What it says once only one of its parts is left, only two, and so on.</summary>
    public string[] Left { get; init; } = [];

    /// <summary>A second hint, for another star.</summary>
    public string? Hint { get; init; }

    /// <summary>It names the nearest hiding place, to which the footsteps lead.</summary>
    public bool IsTakingCover { get; init; }

    /// <summary>What he looks for may be in any of several rooms, so its hint doesn't tell the way to one.</summary>
    public bool IsInManyRooms { get; init; }

    /// <summary>He may get round it, so it is also over once a later step is done.</summary>
    public bool IsOnTheWay { get; init; }
}
