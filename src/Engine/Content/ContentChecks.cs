using System.Reflection;

namespace Engine;

/// <summary>Runs all checks of the content, and tests the checks themselves.</summary>
public static class ContentChecks
{
    sealed record Check(string Class, string Files, Action<string> Run)
    {
        public bool Concerns(string file) => Path.GetExtension(file) == Path.GetExtension(Files);
    }

    static readonly Func<Assembly, Check[]> In = Memo.Of(static (Assembly assembly) => Find(assembly).ToArray());

    /// <summary>
    /// Everything that is wrong in the content, as one line for each mistake. A file that a check calls by its name has to be there: without some of
    /// them the game starts, but no ride begins.
    /// </summary>
    public static List<string> Problems(Assembly of) =>
        [.. In(of).SelectMany(static check => (check.Files.Contains('*') ? Content.Matching(check.Files) : [check.Files]).Select(file => Complaint(check, file)))
            .OfType<string>().Distinct()];

    /// <summary>What is wrong in one file.</summary>
    public static List<string> Problems(Assembly of, string file) =>
        [.. In(of).Where(check => Content.Pattern(check.Files).IsMatch(file)).Select(check => Complaint(check, file)).OfType<string>().Distinct()];

    /// <summary>Content files that no check reads. A wrong value in them would be noticed only by a player.</summary>
    public static List<string> Unread(params Assembly[] of)
    {
        var read = of.SelectMany(In).SelectMany(check => Content.Matching(check.Files)).ToHashSet();
        return [.. Content.Matching("**.json").Concat(Content.Matching("**.csv")).Where(file => !read.Contains(file))
            .Select(file => $"content/{file}: no [ContentCheck] reads this file; write one beside the class that does")];
    }

    /// <summary>Checks that have no broken example, and examples that no check refuses. A check that has never refused anything may be unable to.</summary>
    public static List<string> Untested(Assembly of, string examples)
    {
        var problems = new List<string>();
        foreach (var checks in In(of).GroupBy(c => c.Class))
        {
            var silent = checks.ToHashSet();
            string folder = Path.Combine(examples, checks.Key);
            foreach (string file in Directory.Exists(folder) ? Directory.GetFiles(folder) : [])
            {
                string line = Path.GetExtension(Path.GetFileNameWithoutExtension(file)).TrimStart('.');
                var refusing = checks.Where(c => c.Concerns(file) && Complaint(c, file)?.Contains($"{Path.GetFileName(file)}:{line}: ") == true).ToList();
                if (line == "") problems.Add($"{file} does not say which line must be refused; name it like \"{Path.GetFileName(file).Insert(Path.GetFileNameWithoutExtension(file).Length, ".3")}\"");
                else if (refusing.Count == 0)
                    problems.Add($"{file} is not refused with line {line}: {string.Join(", ", checks.Select(c => Complaint(c, file) ?? "no complaint"))}");
                silent.ExceptWith(refusing);
            }
            problems.AddRange(silent.Select(c => $"{c.Class} has never refused anything like {c.Files}: put a broken example into {folder}"));
        }
        return problems;
    }

    static string? Complaint(Check check, string file)
    {
        if (Content.File(file) is null) return Content.Missing(file).Message;
        try { check.Run(file); }
        catch (ContentError wrong) { return wrong.Message; }
        catch (Exception error) { return $"{file}: {check.Class} broke off: {error}"; }
        return null;
    }

    static IEnumerable<Check> Find(Assembly assembly)
    {
        const BindingFlags all = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        return from type in assembly.GetTypes()
               from method in type.GetMethods(all)
               from mark in method.GetCustomAttributes<ContentCheckAttribute>()
               select new Check(type.Name, mark.Files, method.CreateDelegate<Action<string>>());
    }
}
