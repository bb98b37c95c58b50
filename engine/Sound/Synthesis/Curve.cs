using System.Globalization;

namespace Engine.Synthesis;

/// <summary>
/// A value that changes over the life of a sound, through equally spaced points such as
/// "300>2000>500". If all points are positive, it changes by equal ratios, as musical pitch does.
/// </summary>
public sealed class Curve(params double[] points)
{
    readonly bool isPositive = points.All(p => p > 0);

    /// <summary>Makes a curve of straight lines, for values that can be negative, such as semitones.</summary>
    public static Curve Straight(string text) =>
        new([.. text.Split('>').Select(p => double.Parse(p, CultureInfo.InvariantCulture))], false);

    Curve(double[] points, bool isPositive)
        : this(points) => this.isPositive = isPositive;

    public Curve Times(double factor) => new([.. points.Select(p => p * factor)]);

    /// <param name="share">The position on the curve: 0 at the start, 1 at the end.</param>
    public double At(double share)
    {
        if (points.Length == 1)
            return points[0];
        var place = Math.Clamp(share, 0, 1) * (points.Length - 1);
        var before = Math.Min((int)place, points.Length - 2);
        double from = points[before],
            to = points[before + 1],
            between = place - before;
        return isPositive ? from * Math.Pow(to / from, between) : from + (to - from) * between;
    }
}
