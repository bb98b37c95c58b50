using Gloomhall_5;
using static Content.Pictures.Surfaces;

namespace Content;

/// <summary>How somebody's steps sound on each surface in the house.</summary>
static class StepSounds
{
    /// <param name="shoes">
    /// The prefix of the names of these shoes' step sounds.
    /// On a surface for which these shoes have no sound, the child's step is used.
    /// </param>
    public static List<StepSound> Under(string shoes)
    {
        return
        [
            On("carpet", Carpet, Runner, Rug, Fabric, Quilt, ChildQuilt),
            On("tiles", Checker, LabTiles, Octagons, WallTiles),
            On("stone", Flags, CellarFlags, Brick, PaleBrick, WhiteBrick, Gravel, Cobbles, RoofTiles),
            On("grass", Grass, Soil, Foliage),
            On("snow", Ground.Snow),
            On("water", Water),
            On("metal", Metal),
        ];

        StepSound On(string ground, params Material[] grounds) =>
            new()
            {
                clip = Clip((Resources.Has(AudioClip.Folder + shoes + ground) ? shoes : "step_") + ground),
                grounds = [.. grounds.Select(g => g.Name)],
            };
    }
}
