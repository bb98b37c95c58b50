namespace Content.Widgets;

/// <summary>A colour of the interface: where light falls on it, its face, its side, and the outline of letters on it.</summary>
sealed class Tone : Asset
{
    public static readonly Tone
        /// For the one main action of a screen, for coins, and for things that are done.
        Honey = new("FFE07A", "FFBE2E", "DB7F1B", "A34E12"),
        /// For danger, the teacher and titles.
        Tomato = new("FF9A84", "EE5A4F", "B5333C", "86202F"),
        /// For buttons that use something or give an extra, such as a doubled reward, and for things that the player owns.
        Mint = new("74DCC8", "2FB3A3", "1B7F7C", "0F5A5F"),
        /// For the back, home, pause and settings buttons.
        Plum = new("B888C4", "8C5699", "5F3570", "452354"),
        /// For the buttons that start again or show footsteps.
        Sky = new("9AD6F2", "4FA9D8", "2C76A6", "1D5378"),
        Cream = new("FFFDF7", "FFF0D8", "DDB98F", "8A5B4A"),
        Locked = new("E9DACA", "D6C3B1", "AF9887", "8B7466"),
        Steel = new("CBD3E2", "8E9AB4", "5A6384", "383C5C"),
        Grass = new("B4E86E", "5FBE3E", "388A2E", "23601F"),
        Wood = new("D99A5B", "B8713A", "7E4723", "5B3018");

    /// <summary>Text on paper, the edge of stickers, and the darkest tone that there is.</summary>
    public static readonly Color Ink = "3B2036",
        Edge = "FFFAEE",
        Night = "2E1629";

    /// <summary>The white and the gold of signs and stickers.</summary>
    public static readonly Color Chalk = "FFFDF6",
        Gold = "FFC531";

    public readonly Color Light,
        Face,
        Lip,
        Deep;

    Tone(Color light, Color face, Color lip, Color deep)
    {
        Light = light;
        Face = face;
        Lip = lip;
        Deep = deep;
    }
}
