using Tables;

// Writes every table that is made from a list into the game's data.
foreach (var table in Table.All)
{
    var file = Path.Combine(Repository.Data, table.Name + ".json");
    Directory.CreateDirectory(Path.GetDirectoryName(file)!);
    File.WriteAllText(file, table.Write());
    Console.WriteLine($"{table.Name}: {new FileInfo(file).Length / 1024} KB");
}
