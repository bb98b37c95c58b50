using Content;
using Content.Gags;
using Gloomhall_5;

namespace Tests;

/// <summary>A main-game level with the teacher out of the house, for testing the house itself.</summary>
static class AtHome
{
    /// <param name="at">Where he stands.</param>
    public static Pilot Alone(Vector3 at, params Func<SceneObject>[] parts)
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WaitsUntil(() => Input.IsCaptured, within: 60);
        GameManager.Instance!.neighbor.Active = false;
        EnergyManager.Instance!.isUnlimitedEnergyMode = true;
        foreach (var part in parts)
            World.Place(part());
        return pilot.Stands(at).BeginsFilm();
    }

    public static Pilot Stands(this Pilot pilot, Vector3 at)
    {
        Child.Position = at + new Vector3(0, 0.1f, 0);
        return pilot.Waits(0.5f);
    }

    public static PlayerController Child => GameManager.Instance!.playerController!;

    /// <summary>The point on the floor this many metres in front of a named place.</summary>
    public static Vector3 Before(string spot, float metres = 1.5f) => ((Spot)spot).Before(metres).At;
}
