using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>After a hint, paw prints lead over the floor to the nearest thing that it marks, or to her; one that lies high up ends them with a word.</summary>
public class HintTrail : Component
{
    const float LaidEvery = 0.4f,
        Step = 0.3f,
        Aside = 0.07f,
        BeforeTheCat = 0.6f,
        Arrived = 1.4f,
        High = 0.45f;

    /// <summary>From the cat on.</summary>
    public SceneObject[] prints = [];

    readonly List<Vector3> way = [];
    SceneObject? toldOf;

    protected override void OnStart() => Every(nameof(Lay), 0, LaidEvery);

    void Lay()
    {
        var laid = 0;
        if (Ui.IsPlayed && Hub.player.Active && Goal() is { } goal && FindWay(goal))
        {
            laid = LayAlong();
            if (toldOf != goal && Left() < Arrived && goal.Position.Y - Cat.Position.Y > High)
            {
                toldOf = goal;
                Say(Blows ? "It is up there. Stand below it, and blow!" : "It is up there. Face it, and jump.", 3);
            }
        }
        for (var i = laid; i < prints.Length; i++)
            prints[i].Active = false;
    }

    static bool Blows => Picker.pickedItem is { itemName: ItemsEnums.Blower };

    /// <summary>What can be reached as things are.</summary>
    static SceneObject? Goal()
    {
        if (ThisLevel.Current is { kind: TaskKind.ScratchTeacher, taskOnHint: true })
            return Hub.teacher;
        HintMark? nearest = null;
        foreach (var task in ThisLevel.Current?.taskRelatedItems?.AllInChildren<HintMark>() ?? [])
            if (
                task.IsShown
                && task.Object.Parent?.Get<Balloon>() is not { NeedsHotAir: true }
                && (nearest == null || Vector3.Distance(task.Position, Cat.Position) < Vector3.Distance(nearest.Position, Cat.Position))
            )
                nearest = task;
        return nearest?.Object;
    }

    bool FindWay(SceneObject goal) =>
        Navigation.Nearest(Cat.Position, 1.5f) is { } start
        && Navigation.Nearest(goal.Position, 2.5f) is { } end
        && Navigation.Path(start, end, way);

    float Left()
    {
        var metres = 0f;
        for (var i = 1; i < way.Count; i++)
            metres += Vector3.Distance(way[i - 1], way[i]);
        return metres;
    }

    /// <returns>How many prints it took.</returns>
    int LayAlong()
    {
        var (laid, next) = (0, BeforeTheCat);
        for (var i = 1; i < way.Count; i++)
        {
            var (from, length) = (way[i - 1], Vector3.Distance(way[i - 1], way[i]));
            var ahead = Vector3.Normalize(way[i] - from);
            for (; next < length && laid < prints.Length; next += Step, laid++)
            {
                var aside = Vector3.Cross(Vector3.UnitY, ahead) * (laid % 2 == 0 ? Aside : -Aside);
                prints[laid].MoveTo(from + ahead * next + aside + Vector3.UnitY * 0.012f, Turn.Towards(ahead with { Y = 0 }));
                prints[laid].Active = true;
            }
            next -= length;
        }
        return laid;
    }
}
