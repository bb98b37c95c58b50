/*
 * Parses a layer's text once, in the constructor, into a kind, a material and a table of settings
 * keyed by their first character. Sound models then ask for settings by letter, passing their own
 * default and dice. The parsed numbers stay fixed; a random spread is drawn at each request.
 */
using System.Globalization;

namespace Engine.Synthesis;

/// <summary>One written layer of an effect: a kind, an optional material, and numbers, each named by a letter.</summary>
public sealed class Layer
{
    readonly record struct Setting(double[] Points, double Spread);

    readonly Dictionary<char, Setting> settings = [];

    public string Kind { get; }
    public string Material { get; } = "";

    public Layer(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Kind = words[0];
        foreach (var word in words.Skip(1))
        {
            // A letter in second place marks a material, as in stone; f430 has a digit there and
            // is a setting.
            if (word.Length == 1 || char.IsLetter(word[1]))
            {
                Material = word;
                continue;
            }
            var spread = word.IndexOf('~');
            var points = word[1..(spread < 0 ? word.Length : spread)].Split('>').Select(Number).ToArray();
            // The text f430~8 gives the points [430] and the spread 0.08; a repeated letter
            // replaces the earlier setting.
            settings[word[0]] = new(points, spread < 0 ? 0 : Number(word[(spread + 1)..]) / 100);
        }
    }

    public static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);

    public bool Has(char key) => settings.ContainsKey(key);

    /// <summary>Returns all numbers of a setting such as "p450>1150".</summary>
    public double[] Points(char key) => settings.TryGetValue(key, out var setting) ? setting.Points : [];

    public double Value(char key, double otherwise, Dice dice)
    {
        if (!settings.TryGetValue(key, out var setting))
            return otherwise;
        // Only a setting with a spread draws a random number, so adding ~ shifts later draws from
        // the same dice.
        return setting.Spread == 0 ? setting.Points[0] : setting.Points[0] * (1 + setting.Spread * dice.Swing());
    }

    public Curve Curve(char key, Curve otherwise, Dice dice)
    {
        if (!settings.TryGetValue(key, out var setting))
            return otherwise;
        var curve = new Curve(setting.Points);
        return setting.Spread == 0 ? curve : curve.Times(1 + setting.Spread * dice.Swing());
    }
}
