using Content.Screens;

namespace Content.Levels;

/// Her phone, which the player gets to read while the opening film plays.
static partial class LevelWords
{
    public sealed record Message(string Says, bool IsHers);

    public static Message SheWrites(string says) => new(says, true);

    public static Message SheReads(string says) => new(says, false);

    /// <summary>
    /// A phone at the left edge of the screen. A new message appears on it every 2.4 seconds, with room for about 70 characters.
    /// </summary>
    public static SceneObject Chat(string with, params Message[] messages)
    {
        const float Pitch = 190,
            Window = 600;
        var chat = new SceneObject("Chat");
        var sheet = Sheets.Sheet("Her phone", SheetLayer.Overlay);
        sheet.SetParent(chat);
        sheet.Active = false;
        var phone = sheet.Area("Phone", -680, 90, 500, 800).Keeps(-1, 0);
        phone.Add(
            new Tile
            {
                Tone = Tone.Plum,
                Corner = 60,
                TakesPointer = false,
            }
        );
        phone.Add(new Pops { FromBelow = 200 });
        phone
            .Area("Glass", 0, -34, 450, Window + 50)
            .Add(
                new Tile
                {
                    Tone = Tone.Cream,
                    Corner = 34,
                    Rim = 0,
                    Lip = 0,
                    TakesPointer = false,
                }
            );
        phone.Show("She", HudStickers.Bun, -176, 342, 88, 88);
        phone.Word(with, Tone.Plum, 40, 44, 340, 330, 70);

        var window = phone.Area("Window", 0, -34, 440, Window + 30);
        var all = window.Area("Messages", 0, -Window / 2, 0, 0);
        window.Add(new ScrollView { MovesUp = false });
        for (var i = 0; i < messages.Length; i++)
        {
            var (says, isHers) = messages[i];
            var bubble = all.Area("Message", isHers ? 20 : -20, -(i + 0.5f) * Pitch - 16, 370, Pitch - 34);
            bubble.Add(
                new Tile
                {
                    Tone = isHers ? Tone.Mint : Tone.Sky,
                    Corner = 30,
                    Rim = 0,
                    Lip = 6,
                    TakesPointer = false,
                }
            );
            var words = bubble.Text(says, 32, 0, 2, 334, Pitch - 48);
            words.Color = Tone.Edge;
            words.Outline = (isHers ? Tone.Mint : Tone.Sky).Deep;
        }

        // The window scrolls at a fixed pace that is too fast for reading.
        // So each message takes up two scrolling steps, and the last one four.
        var turns = Enumerable.Range(0, messages.Length * 2 + 2).ToList();
        sheet.Add(
            new DameVorlaChatController
            {
                chatAlert = Clip("chat"),
                delayBeforeChat = 0.6f,
                chatArea = all,
                chatAreaYPos = [.. turns.Select(turn => Math.Min(turn / 2 + 1, messages.Length) * Pitch - Window / 2)],
                shouldChatAlertPlay = [.. turns.Select(turn => turn % 2 == 0 && turn / 2 < messages.Length)],
            }
        );
        chat.Add(new WhenLevelStarts { then = new(Call.Switch(sheet, true)) });
        return chat;
    }
}
