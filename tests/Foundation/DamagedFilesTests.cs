namespace Tests;

/// Whatever has happened to a file in the player's folder, the game starts; and the last good save is not lost with it.
public class DamagedFilesTests
{
    const int Coins = 777;

    static readonly Func<byte[], Random, byte[]>[] harms =
    [
        (_, _) => [],
        (bytes, random) => bytes[..random.Next(bytes.Length + 1)],
        (bytes, random) => [.. bytes.Select(each => random.Next(40) == 0 ? (byte)random.Next(256) : each)],
        (bytes, random) => [.. bytes.Select(each => char.IsDigit((char)each) && random.Next(4) == 0 ? (byte)'9' : each)],
        (bytes, random) => [.. bytes.Select(_ => (byte)random.Next(256))],
        (bytes, _) => new byte[bytes.Length],
        (bytes, _) => [.. bytes, .. bytes],
    ];

    [Fact]
    public void The_game_starts_with_his_coins_after_each_of_two_hundred_harms()
    {
        var pilot = Pilot.InTheMenu(() => PreferenceManager.setLevelLockingIndexEP(1, 3));
        Economy.Wallet.currentCoins = Coins;
        DLCHandler.Instance!.LoadAssets(9);
        pilot.WaitsUntil(() => DLCHandler.Instance.IsCurrentChapterLoaded(9), within: 60).Restarts("Menu").Restarts("Menu");
        var folder = DataFolder.Path!;
        Session.End();
        var files = Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Order().ToDictionary(file => file, File.ReadAllBytes);

        var random = new Random(1);
        for (var trial = 0; trial < 200; trial++)
        {
            Session.End();
            Directory.Delete(folder, recursive: true);
            var harmed = files.Keys.ElementAt(trial % files.Count);
            var harm = random.Next(harms.Length);
            foreach (var (file, bytes) in files)
            {
                Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                File.WriteAllBytes(file, file == harmed ? harms[harm](bytes, random) : bytes);
            }
            // It may say what it found.
            pilot.Restarts("Menu", errors: 1).Waits(seconds: 0.5f);
            Assert.True(
                Economy.Wallet.currentCoins == Coins,
                $"Harm {harm} to {Path.GetFileName(harmed)} left {Economy.Wallet.currentCoins} coins"
            );
        }
    }
}
