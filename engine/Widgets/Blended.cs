using System.Numerics;

namespace Engine;

/// <summary>A value after each of the last two steps, so that the frames in between can blend the two.</summary>
struct Blended
{
    Vector4 earlier,
        latest;
    int step;

    /// <summary>
    /// Stores this step's value. If the previous step had no value, there is nothing to blend with, so blending starts afresh.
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
