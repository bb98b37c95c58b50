namespace Engine;

/// <summary>Templates and assets by name, as they came out of a file. The file is data, never code: it only names what the <see cref="Vocabulary"/> has.</summary>
/// <remarks>
/// After its checksum and packing, a file holds the types that it uses with their fields, the things that it borrows from the
/// program (see <see cref="Library"/>), and then its entries. Components keep the same fields that a copy takes over.
/// </remarks>
public sealed class Bundle(IReadOnlyList<(string Name, object Thing)> entries)
{
    /// <summary>No honest file is larger, packed or unpacked with all that it makes.</summary>
    public const int MostBytes = 64_000_000,
        MostUnpacked = 256_000_000;

    internal const string Signature = "bundle 1";

    public IReadOnlyList<(string Name, object Thing)> Entries => entries;

    /// <summary>Things of different kinds may share a name.</summary>
    public T? Get<T>(string name)
        where T : class => entries.FirstOrDefault(entry => entry.Name == name && entry.Thing is T).Thing as T;

    /// <summary>The file. What the library has is only named in it.</summary>
    /// <exception cref="NotSupportedException">Something in it is code; the message says where.</exception>
    public byte[] Write(Library library) => PackedFile.Pack(to => new BundleWriter(library).Write(to, this));

    /// <summary>Reads a whole file at once.</summary>
    /// <exception cref="InvalidDataException">It is damaged, or names something that the program doesn't have.</exception>
    public static Bundle Read(byte[] file)
    {
        var reader = new BundleReader(file, Vocabulary.OfTheGame);
        while (reader.BorrowNext()) { }
        return reader.Read();
    }
}

/// <summary>What stands before each value that is not a plain number or structure.</summary>
enum BundleMark : byte
{
    Nothing,

    /// A thing that came before, by its number.
    Known,
    Borrowed,

    /// Its type, then what it holds.
    New,

    /// A whole tree of objects; the value that lies in it follows.
    Tree,
}
