using static Whiskrun.InCatGame;

namespace Whiskrun;

/// Leads to her or to the dog. They walk about, so a trail to where they are now would soon be wrong:
/// in sight they have an arrow, and no prints. Otherwise the prints lead to where they are going.
public partial class HintTrail
{
    /// <summary>Whom the cat has to annoy with its claws or with what it has in its mouth; otherwise null.</summary>
    public SceneObject? Quarry { get; private set; }

    /// <summary>Whether nothing is between the cat and its quarry, or was a moment ago.</summary>
    public bool IsQuarryInSight => Quarry != null && Time.Now - sightedAt < Lingers;

    /// In seconds. Somebody who walks past a lamp is not out of sight.
    const float Lingers = 1.5f;

    float sightedAt = -Lingers;

    /// Where the prints to the quarry end.
    Vector3 headsFor;

    void FindQuarry()
    {
        const float Wrong = 2;
        var before = Quarry;
        // Anything can be thrown at her, but she blames the dog only for broken china.
        Quarry = ThisLevel.Current switch
        {
            not { taskOnHint: true } => null,
            _ when IsCross || IsHiding => null,
            { kind: TaskKind.ScratchTeacher } => Hub.teacher,
            { kind: TaskKind.HitTeacher } when Picker.m_Pick => Hub.teacher,
            { kind: TaskKind.BlameDog } when Picker.pickedItem is { isBreakable: true } => Hub.DogAI,
            _ => null,
        };
        if (Quarry == null)
            return;
        if (Quarry.Get<HintMark>()!.IsInTheOpen)
            sightedAt = Time.Now;
        else if (Quarry != before)
            sightedAt = -Lingers;
        var place = Quarry.Get<Agent>()!.Destination;
        if (Quarry != before || Vector3.Distance(place, headsFor) > Wrong)
            headsFor = place;
    }
}
