using static Content.Widgets.Puffed;

namespace PullTheString;

/// <summary>What all clay things in the jokes after a lost pin puzzle have in common.</summary>
static class FateClay
{
    public static readonly Color Tin = "DDE3EE",
        TinShade = "9AA6C0",
        Wood = "B8713E";

    public static Picture Of(string name, params Puff[] parts) => Large("fate " + name, parts);

    public static string Dots(params (float X, float Y)[] places) => string.Concat(places.Select(at => Ball(at.X, at.Y, 3.5f)));
}
