using System.Numerics;

namespace Engine;

/// <summary>A value as the last two steps left it, so that the frames in between can blend it.</summary>
struct Blended
{
    Vector4 earlier,
        latest;
    int step;

    /// <summary>
    /// Takes the value of this step. If there is no value from the previous step, there is nothing to blend, so blending starts afresh.
    /// </summary>
    public void Note(Vector4 now)
    {
        if (step != Time.Step)
        {
            earlier = step == Time.Step - 1 ? latest : now;
            step = Time.Step;
        }
        latest = now;
    }

    public readonly Vector4 At(float share) => earlier == latest ? latest : Vector4.Lerp(earlier, latest, share);
}
