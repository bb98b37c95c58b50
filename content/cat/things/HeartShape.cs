namespace Content.CatMode;

/// <summary>The outline of a heart, centred on the origin.</summary>
static class HeartShape
{
    public static (double X, double Y)[] Whole(double width)
    {
        var side = Side(width);
        return [.. side, .. side[1..^1].Reverse().Select(at => (-at.X, at.Y))];
    }

    /// <summary>One side of the outline: evenly spaced points from the notch at the top to the tip.</summary>
    public static (double X, double Y)[] Side(double width)
    {
        // Points keep the distance `first` from a sharp corner; otherwise a bevelled rim would fold over itself there.
        double step = width * 0.07,
            first = step * 1.6;
        var (notch, tip) = (At(0), At(Math.PI));
        List<(double X, double Y)> line = [notch];
        for (var angle = 0.0; angle < Math.PI; angle += 0.01)
            if (Apart(At(angle), line[^1]) > (line.Count == 1 ? first : step) && Apart(At(angle), tip) > first)
                line.Add(At(angle));
        return [.. line, tip];

        (double X, double Y) At(double a) =>
            (
                Math.Pow(Math.Sin(a), 3) * width / 2,
                (13 * Math.Cos(a) - 5 * Math.Cos(2 * a) - 2 * Math.Cos(3 * a) - Math.Cos(4 * a) + 2.5) * width * 0.0316
            );

        static double Apart((double X, double Y) a, (double X, double Y) b) => Math.Sqrt(Math.Pow(a.X - b.X, 2) + Math.Pow(a.Y - b.Y, 2));
    }
}
